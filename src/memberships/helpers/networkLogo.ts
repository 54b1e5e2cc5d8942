/** The small logo of the network's own membership. */
export const networkLogo = require('@/package/assets/img/vexo/vexoMini.png') as number;
