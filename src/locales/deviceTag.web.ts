/** Some browsers on Linux call their language "en-US@posix" or "C", which nothing else takes. */
export const readDeviceTag = () =>
  /^[a-z]{2,3}(-[a-z\d]+)*/i.exec(navigator.language)?.[0] ?? 'en-US';

export const deviceTag = readDeviceTag();
