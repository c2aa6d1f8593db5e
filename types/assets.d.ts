// Files the bundler hands out by number: pictures, sounds, models.
declare module '*.png' {
  const asset: number;
  export default asset;
}
declare module '*.jpg' {
  const asset: number;
  export default asset;
}
declare module '*.webp' {
  const asset: number;
  export default asset;
}
declare module '*.mp3' {
  const asset: number;
  export default asset;
}
declare module '*.glb' {
  const asset: number;
  export default asset;
}
declare module '*.xpng' {
  const asset: number;
  export default asset;
}
declare module '*.xjpg' {
  const asset: number;
  export default asset;
}
