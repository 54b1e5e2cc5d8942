/** The small logo of the Vexo membership. */
export const vexoMiniLogo = require('@/assets/images/vexo/vexoMini.png') as number;
