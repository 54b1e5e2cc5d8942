/** The small logo of the network's own membership. */
export const networkLogo = require('@/assets/images/vexo/vexoMini.png') as number;
