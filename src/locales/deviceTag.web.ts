export const deviceTag = navigator.language;
