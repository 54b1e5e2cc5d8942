/**
 * The last request to apply a voucher, by the rental's gid. The end of the rental waits for it, since a
 * voucher that arrives later no longer lowers the price.
 */
export const voucherRequests = new Map<string, Promise<unknown>>();
