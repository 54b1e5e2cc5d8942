import { ink } from '../../ink';
import { shade } from './scene';

const outline = 'M0 -210C34 -150 48 -70 48 0S34 150 0 210C-34 150 -48 70 -48 0S-34 -150 0 -210Z';
const rightHalf = 'M0 -210C34 -150 48 -70 48 0S34 150 0 210Z';

/** A kayak from above, 96 by 420 and centred at 0, 0. */
export const kayak = `
  <path d="${outline}" fill="${ink.coral}"/>
  <path d="${rightHalf}" fill="${shade.coralDark}"/>
  <rect x="-27" y="-62" width="54" height="124" rx="27" fill="${ink.navy}"/>
  <rect x="-18" y="4" width="36" height="46" rx="14" fill="${shade.navyLight}"/>
  <g fill="none" stroke="${ink.navy}" stroke-width="6" stroke-linecap="round">
    <path d="M-20 -104L20 -122M20 -104L-20 -122M-20 104L20 122M20 104L-20 122"/>
  </g>`;

/** The same kayak upside down. */
export const hull = `
  <path d="${outline}" fill="${ink.coral}"/>
  <path d="${rightHalf}" fill="${shade.coralDark}"/>
  <path d="M0 -176V176" stroke="${shade.coralLight}" stroke-width="12" stroke-linecap="round"/>
  <path d="M-24 -76V76M24 -76V76" stroke="${shade.coralDeep}" stroke-width="6"
    stroke-linecap="round"/>`;

/** 44 by 400, centred at 0, 0. */
export const paddle = `
  <path d="M0 -150V150" stroke="${ink.navy}" stroke-width="10"/>
  <path d="M-4 -130C-26 -140 -26 -190 0 -200C20 -190 22 -140 4 -130ZM-4 130C-22 140 -20 190 0 200
    C26 190 26 140 4 130Z" fill="${ink.teal}"/>`;

/** 120 by 130, centred at 0, 0. */
export const lifeVest = `
  <path d="M-34 -65Q-30 -20 0 -14Q30 -20 34 -65L54 -60Q48 -20 60 0V54Q60 65 48 65H-48Q-60 65 -60 54
    V0Q-48 -20 -54 -60Z" fill="${ink.sun}"/>
  <path d="M34 -65L54 -60Q48 -20 60 0V54Q60 65 48 65H0V-14Q30 -20 34 -65Z"
    fill="${shade.sunDark}"/>
  <path d="M-60 12H60M-60 40H60" stroke="${ink.navy}" stroke-width="9"/>
  <path d="M0 -12V64" stroke="${ink.white}" stroke-width="5"/>
  <rect x="-12" y="4" width="24" height="16" rx="4" fill="${ink.white}"/>
  <rect x="-12" y="32" width="24" height="16" rx="4" fill="${ink.white}"/>`;
