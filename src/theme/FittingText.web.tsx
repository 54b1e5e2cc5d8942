import { useLayoutEffect, useRef, type ComponentRef } from 'react';
import { Text } from 'react-native';

import type { FittingTextType } from './FittingText.types';

const SMALLEST_SCALE = 0.5;
const STEP = 0.05;

/** react-native-web ignores `adjustsFontSizeToFit` and cuts long texts off, so this shrinks them itself. */
export const FittingText: FittingTextType = ({
  adjustsFontSizeToFit: _fits,
  minimumFontScale = SMALLEST_SCALE,
  ...props
}) => {
  const text = useRef<ComponentRef<typeof Text>>(null);

  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement | null;
    if (!element) return;
    const fit = () => {
      element.style.zoom = '';
      for (let scale = 1 - STEP; isCutOff(element) && scale >= minimumFontScale; scale -= STEP) {
        element.style.zoom = String(scale);
      }
    };
    fit();
    // Fit again whenever a font has loaded: its letters have another width.
    document.fonts.addEventListener('loadingdone', fit);
    return () => document.fonts.removeEventListener('loadingdone', fit);
  });

  return <Text {...props} ref={text} />;
};

const isCutOff = ({ scrollWidth, clientWidth, scrollHeight, clientHeight }: HTMLElement) =>
  // Some letters reach one pixel out of their line: that counts as fitting.
  scrollWidth > clientWidth || scrollHeight > clientHeight + 1;
