import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { announce } from './announce';

/** A press may also open another screen: wait, so that the texts of that screen are read first. */
const DELAY_MS = 300;

/**
 * Makes the screen reader say all texts at first, and later each text that changes. Waits while another
 * screen is in front.
 */
export function useAnnounced(texts: string[]) {
  const announced = useRef<string[]>([]);
  const isInFront = useIsFocused();

  const announceChanges = useEffectEvent(() => {
    const changed = texts.filter((text, index) => text && text !== announced.current[index]);
    announced.current = texts;
    if (changed.length) announce(changed.map(asSentence).join(' '));
  });

  const allTexts = texts.join('\n');
  useEffect(() => {
    if (!isInFront) return;
    const timer = setTimeout(announceChanges, DELAY_MS);
    return () => clearTimeout(timer);
  }, [allTexts, isInFront]);
}

/** Without a full stop, the screen reader would read two texts as one sentence. */
const asSentence = (text: string) => (/[.!?…。！？]$/.test(text) ? text : `${text}.`);
