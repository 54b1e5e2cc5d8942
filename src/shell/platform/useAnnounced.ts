import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { announce } from './announce';

/** A press may both change a screen and lead on to another one, which then speaks for itself. */
const A_MOMENT_MS = 300;

/**
 * Lets a screen reader say these texts: all at first, then whichever has changed. What changes on a
 * screen that another one covers is told when it is in front again.
 */
export function useAnnounced(texts: string[]) {
  const said = useRef<string[]>([]);
  const isInFront = useIsFocused();

  const tell = useEffectEvent(() => {
    const news = texts.filter((text, place) => text && text !== said.current[place]);
    said.current = texts;
    if (news.length) announce(news.map(asSentence).join(' '));
  });

  const all = texts.join('\n');
  useEffect(() => {
    if (!isInFront) return;
    const timer = setTimeout(tell, A_MOMENT_MS);
    return () => clearTimeout(timer);
  }, [all, isInFront]);
}

/** Otherwise two texts are read as one. */
const asSentence = (text: string) => (/[.!?…。！？]$/.test(text) ? text : `${text}.`);
