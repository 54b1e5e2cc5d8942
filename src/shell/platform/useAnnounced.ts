import { useEffect, useRef } from 'react';

import { announce } from './announce';

/** Lets a screen reader say these texts: all at first, then whichever has changed. Empty ones are silent. */
export function useAnnounced(texts: string[]) {
  const said = useRef<string[]>([]);

  useEffect(() => {
    const news = texts.filter((text, place) => text && text !== said.current[place]);
    said.current = texts;
    if (news.length) announce(news.map(asSentence).join(' '));
  });
}

/** Otherwise two texts are read as one. */
const asSentence = (text: string) => (/\p{P}$/u.test(text) ? text : `${text}.`);
