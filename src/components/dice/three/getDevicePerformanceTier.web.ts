let tier: 'low' | 'medium' | undefined;

/** Without a graphics card the browser renders on the CPU, so the dice use fewer lights and textures. */
export function getDevicePerformanceTier() {
  tier ??= isSoftware() ? 'low' : 'medium';
  return tier;
}

function isSoftware() {
  const gl = document.createElement('canvas').getContext('webgl2');
  const details = gl?.getExtension('WEBGL_debug_renderer_info');
  const name = details && gl?.getParameter(details.UNMASKED_RENDERER_WEBGL);
  gl?.getExtension('WEBGL_lose_context')?.loseContext();
  return /swiftshader|llvmpipe|software|basic render/i.test(String(name));
}
