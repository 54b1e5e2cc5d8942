import { settings } from '@/services/settings';

/** The URL of a picture that `drawImage` draws. */
export function imageUrl(name: string) {
  return `${new URL(settings.REST_A.baseUserUrl).origin}/images/${name}`;
}

type Drawing = { width: number; height: number; sky: string; ground: string; subject: string };

const subjects = {
  kayak: `<g transform="translate(0 18)"><path d="M-70 0Q0 34 70 0Q0 12-70 0Z" fill="#F58964"/><circle cy="-14" r="9" fill="#182F59"/>
    <path d="M-46-24 46 10" stroke="#fff" stroke-width="5" stroke-linecap="round"/></g>`,
  bike: `<g fill="none" stroke="#182F59" stroke-width="6" stroke-linejoin="round"><circle cx="-34" cy="12" r="22"/>
    <circle cx="34" cy="12" r="22"/><path d="M-34 12-12-22H22L0 12ZM34 12 18-34H32M-12-22-16-32M-24-32H-8"/></g>`,
  scooter: `<g fill="none" stroke="#182F59" stroke-width="6" stroke-linecap="round"><path d="M26-44H40L30 22H-36"/>
    <circle cx="-38" cy="28" r="9"/><circle cx="32" cy="28" r="9"/></g>`,
  locker: `<rect x="-40" y="-44" width="80" height="84" rx="6" fill="#182F59"/><path d="M0-44V40" stroke="#fff"
    stroke-width="3"/><circle cx="-9" r="5" fill="#95CC75"/><circle cx="31" r="5" fill="#95CC75"/>`,
  game: `<path d="M-48 34 20-34 44-24-16 38Z" fill="#C98B4B"/><circle cx="18" cy="-16" r="8" fill="#182F59"/>
    <circle cx="-42" cy="-24" r="12" fill="#F57E75"/>`,
  chair: `<path d="M-30-40 0 14H44M0 14-14 38M34 14 26 38" fill="none" stroke="#D4507A" stroke-width="8"
    stroke-linecap="round"/>`,
  place: `<path d="M0 42C-44-6-28-42 0-42S44-6 0 42Z" fill="#F57E75"/><circle cy="-12" r="12" fill="#fff"/>`,
};
export type Subject = keyof typeof subjects;

const formats = {
  logo: { width: 160, height: 160 },
  icon: { width: 160, height: 160 },
  banner: { width: 640, height: 320 },
  photo: { width: 640, height: 400 },
  slide: { width: 480, height: 480 },
};

/**
 * Draws a picture by its file name, which consists of a subject, a format and sometimes a number:
 * `kayak-photo-2.svg`. Returns undefined for any other name.
 */
export function drawImage(name: string) {
  const [, subject = '', format = '', number = '1'] =
    /^([a-z]+)-([a-z]+)(?:-(\d+))?\.svg$/.exec(name) ?? [];
  if (!isKeyOf(subjects, subject) || !isKeyOf(formats, format)) return undefined;

  const sky = ['#CFEAF5', '#FCE3D2', '#DDEFD2', '#E6E0F4'][Number(number) % 4] ?? '';
  const ground = subject === 'kayak' ? '#00B7BD' : '#95CC75';
  return draw({ ...formats[format], sky, ground, subject: subjects[subject] });
}

function isKeyOf<Table extends object>(table: Table, name: string): name is keyof Table & string {
  return Object.hasOwn(table, name);
}

function draw({ width, height, sky, ground, subject }: Drawing) {
  const scale = Math.min(width, height) / 160;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
  <rect width="100%" height="100%" fill="${sky}"/>
  <rect y="${height * 0.68}" width="100%" height="${height * 0.32}" fill="${ground}"/>
  <g transform="translate(${width / 2} ${height * 0.55}) scale(${scale})">${subject}</g>
</svg>`;
}
