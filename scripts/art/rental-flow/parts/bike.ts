import { ink } from '../../ink';
import { shade } from './scene';

const RADIUS = 78;

function wheel(x: number, turned: number) {
  const spokes = Array.from({ length: 14 }, (_, index) => {
    const angle = ((index * 360) / 14 + turned) * (Math.PI / 180);
    return `M0 0L${(Math.cos(angle) * RADIUS).toFixed(1)} ${(Math.sin(angle) * RADIUS).toFixed(1)}`;
  }).join('');
  return `<g transform="translate(${x} -84)" fill="none">
    <path d="${spokes}" stroke="${shade.steel}" stroke-width="2.2"/>
    <circle r="69" stroke="${shade.steelLight}" stroke-width="6.2"/>
    <circle r="${RADIUS}" stroke="${shade.rubber}" stroke-width="12"/>
    <circle r="8" fill="${ink.navy}"/>
  </g>`;
}

type Extras = { electric?: boolean; lock?: 'open' | 'closed' | 'none'; wheelTurn?: number };

/** A share bike from the side, heading right: 420 wide, its wheels touch y = 0 around x = 0. */
export function bike({ electric = false, lock = 'closed', wheelTurn = 0 }: Extras = {}) {
  const battery = `
    <path d="M70 -128Q44 -94 14 -84" stroke="${ink.navy}" stroke-width="26"/>
    <path d="M50 -118l-10 14h13l-10 14" stroke="${ink.sun}" stroke-width="5"/>`;
  return `
    <g fill="none" stroke-linecap="round" stroke-linejoin="round">
      ${wheel(-122, wheelTurn)}${wheel(128, wheelTurn)}
      <path d="M-213 -92A92 92 0 0 1 -42 -129M56 -142A92 92 0 0 1 219 -98"
        stroke="${shade.deepTeal}" stroke-width="9"/>
      <path d="M-122 -84L-38 -172M-122 -84L-12 -78" stroke="${shade.deepTeal}" stroke-width="9"/>
      <path d="M97 -182Q104 -130 128 -84" stroke="${shade.deepTeal}" stroke-width="11"/>
      <path d="M-48 -214L-54 -236" stroke="${shade.steel}" stroke-width="9"/>
      <path d="M-12 -78L-46 -206" stroke="${ink.teal}" stroke-width="15"/>
      <path d="M92 -196Q66 -86 -12 -78" stroke="${ink.teal}" stroke-width="19"/>
      ${electric ? battery : ''}
      <path d="M88 -216L98 -180" stroke="${ink.teal}" stroke-width="17"/>
      <path d="M87 -218L78 -254L50 -262" stroke="${ink.navy}" stroke-width="9"/>
      <path d="M56 -261L32 -262" stroke="${ink.coral}" stroke-width="13"/>
      <path d="M-84 -244Q-54 -236 -22 -240" stroke="${ink.navy}" stroke-width="15"/>
      <path d="M104 -236H176L166 -188H112Z" fill="${ink.navy}" stroke="${ink.navy}" stroke-width="8"/>
      <path d="M122 -228V-196M140 -228V-196M158 -228L156 -196" stroke="${shade.navyLight}"
        stroke-width="5"/>
      <circle cx="-12" cy="-78" r="19" fill="${ink.navy}"/>
      <circle cx="-12" cy="-78" r="8" fill="${shade.steelLight}"/>
      <path d="M-12 -78L14 -48" stroke="${shade.steelLight}" stroke-width="8"/>
      <path d="M4 -45H28" stroke="${ink.navy}" stroke-width="10"/>
    </g>
    ${lock === 'none' ? '' : sideLock(lock === 'closed')}`;
}

const sideLock = (closed: boolean) => `
  <g transform="translate(-68 -141) rotate(45)" stroke-linecap="round">
    ${closed ? `<path d="M-17 8V20A17 17 0 0 0 17 20V8" fill="none" stroke="${ink.coral}" stroke-width="8"/>` : ''}
    <rect x="-27" y="-20" width="54" height="34" rx="14" fill="${ink.navy}"/>
    <circle r="6" cy="-3" fill="${closed ? shade.green : ink.coral}"/>
  </g>`;
