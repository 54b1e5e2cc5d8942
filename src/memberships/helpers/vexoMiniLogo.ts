export const vexoMiniLogo = require('@/assets/images/vexo/vexoMini.png') as number;
