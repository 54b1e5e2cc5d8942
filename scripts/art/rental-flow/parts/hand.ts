import { ink } from '../../ink';
import { shade } from './scene';

const hand = (fingers: string, palm: string, folds: string) => `
  <g fill="none" stroke-linecap="round" stroke-linejoin="round">
    <path d="${fingers}" stroke="${shade.skin}" stroke-width="34"/>
    <path d="${palm}" fill="${shade.skin}"/>
    <path d="${folds}" stroke="${shade.skinDark}" stroke-width="5"/>
    <path d="M2 216H88L124 1000H-34Z" fill="${ink.sun}" stroke="${ink.sun}" stroke-width="16"/>
    <path d="M0 218H90" stroke="${shade.sunDark}" stroke-width="22"/>
  </g>`;

/** A right hand whose forefinger points up and touches 0, 0. Its sleeve is long enough to leave the picture. */
export const pointingHand = hand(
  'M0 17V130M32 92V140M62 98V140M90 110V140M-4 156L-38 116',
  'M-17 100V140Q-14 176 8 196V230H82V196Q106 172 107 140V116Z',
  'M16 96V124M47 100V126M76 108V132M-20 134Q2 152 4 174',
);

/** A right hand with its fingers closed round something that runs across at 0, 0. */
export const grippingHand = hand(
  'M-6 -6V70M28 -12V70M62 -10V70M94 0V70M0 134L-34 88L-22 62',
  'M-23 20V110Q-16 170 10 196V230H82V196Q108 166 111 110V20Z',
  'M11 -8V40M45 -10V40M78 -6V40M-18 92Q-4 118 10 130',
);

/** An open right hand that pushes, its finger tips up. */
export const pushingHand = hand(
  'M-8 -60V60M28 -78V60M63 -70V60M97 -38V60M2 140L-50 74',
  'M-25 0V110Q-16 170 10 196V230H82V196Q108 166 114 110V0Z',
  'M10 -44V22M45.5 -50V18M80 -36V22',
);
