/** Colours of an evening outdoors, dark enough for white text. */
export const dusk = {
  /** The sign-up screen shows this colour above the picture on long phones. */
  night: '#182F40',
  farMountain: '#2F5266',
  sunlitSlope: '#4A6A7A',
  nearMountain: '#20455A',
  shore: '#10263A',
  nearTree: '#0C1F30',
};

export const spruce = (x: number, y: number, height: number, color: string) => {
  const tier = (top: number, width: number) =>
    `M${x} ${y - height * top}l${0.2 * height * width} ${height * 0.4}h${-0.4 * height * width}Z`;
  return `<path fill="${color}" stroke="${color}" stroke-width="2" stroke-linejoin="round"
    d="${tier(1, 0.55)}${tier(0.82, 0.76)}${tier(0.62, 0.92)}${tier(0.44, 1.04)}
      M${x - 2} ${y - height * 0.08}h4v${height * 0.12}h-4Z"/>`;
};
