import { spruce } from './dusk';
import { ink } from './ink';
import { bike } from './rental-flow/parts/bike';

/** The background of a membership's name, which covers the lowest third except on the right. */
export const membershipHero = `
  <linearGradient id="morning" x2="0" y2="1">
    <stop stop-color="#BFE9EC"/><stop offset="1" stop-color="${ink.sky}"/>
  </linearGradient>
  <rect width="1125" height="525" fill="url(#morning)"/>
  <circle cx="300" cy="150" r="58" fill="${ink.sun}"/>
  <g fill="${ink.white}">
    <path d="M478 126q10 -48 58 -42 26 -48 78 -24 56 -6 56 42 34 4 34 24Z"/>
    <path d="M920 92q8 -34 42 -30 18 -34 56 -18 40 -4 42 30 24 2 24 18Z" opacity=".8"/>
  </g>
  <g transform="translate(0 -30)">
    <path fill="${ink.farHill}" d="M0 250Q130 130 290 220T620 200T900 180T1125 230V560H0Z"/>
    <path fill="${ink.nearHill}" d="M0 300Q180 220 380 280T760 250T1125 270V560H0Z"/>
    <path fill="#7FD3D8" d="M0 316H640Q560 350 640 378H0Z"/>
    <path stroke="${ink.white}" stroke-width="5" stroke-linecap="round" opacity=".7"
      d="M70 336h70M210 354h46M420 338h60M500 356h30"/>
    <g transform="translate(330 338)">
      <path d="M-92 2Q0 22 92 2Q66 30 0 30T-92 2Z" fill="${ink.coral}"/>
      <path d="M-18 14Q-20 -22 0 -26Q20 -22 18 14Z" fill="${ink.navy}"/>
      <circle cy="-40" r="13" fill="#F2C9A1"/>
      <path d="M-66 -26L70 6" stroke="${ink.navy}" stroke-width="5" stroke-linecap="round"/>
      <path d="M-80 -29l16 4M72 6l16 4" stroke="${ink.teal}" stroke-width="15"
        stroke-linecap="round"/>
    </g>
    <path fill="${ink.meadow}" d="M0 392Q300 352 560 372T1125 340V560H0Z"/>
    ${spruce(60, 400, 190, '#1F7C78')}${spruce(128, 398, 130, '#2A8F88')}
    ${spruce(1060, 366, 230, '#1F7C78')}${spruce(986, 366, 150, '#2A8F88')}
    <ellipse cx="790" cy="398" rx="180" ry="10" fill="${ink.navy}" opacity=".2"/>
    <g transform="translate(790 398) scale(.86)">${bike({ lock: 'none' })}</g>
  </g>`;
