export type ScrollMessage =
  | { event: 'scrolledToBottom'; scrolled: true }
  | { event: 'scroll'; position: number; documentHeight: number };

/** The end counts as seen while less than this is hidden below the screen's edge. */
const END_PX = 20;

/** Runs in the page of a text. `post` names the function that hands a message to the app. */
export const tellOfScrolling = (post: string) => `(() => {
  const tell = () => {
    const position = scrollY + innerHeight;
    const documentHeight = document.documentElement.scrollHeight;
    ${post}(JSON.stringify(
      documentHeight - position < ${END_PX}
        ? { event: 'scrolledToBottom', scrolled: true }
        : { event: 'scroll', position, documentHeight }
    ));
  };
  document.addEventListener('scroll', tell);
  setTimeout(tell, 500);
})(); true`;
