/**
 * Makes screen readers read an icon's label, or skip an icon without one, instead of reading the letter of the icon
 * font.
 */
function silentIcons({ types: t }) {
  const tell = path => {
    const { name, attributes } = path.node;
    const source = path.scope.getBinding(name.name)?.path.parent.source?.value;
    if (!source?.startsWith('@expo/vector-icons/')) return;
    const has = (...names) => attributes.some(attribute => names.includes(attribute.name?.name));
    if (has('aria-hidden', 'role')) return;
    const isNamed = has('aria-label', 'accessibilityLabel');
    const [key, value] = isNamed ? ['role', t.stringLiteral('img')] : ['aria-hidden', null];
    attributes.unshift(t.jsxAttribute(t.jsxIdentifier(key), value));
  };
  // Runs before other plugins, because they replace the JSX.
  return { visitor: { Program: path => path.traverse({ JSXOpeningElement: tell }) } };
}

module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    plugins: [silentIcons],
    // Metro splits the bundle at import(); Jest needs require() instead.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
