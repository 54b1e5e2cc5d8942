/** The zero of each script. In Unicode, the digits 1 to 9 follow it. */
const zeros = '٠۰߀०০੦૦୦௦౦೦൦๐໐༠၀០᠐０';

const isZero = (code: number) => zeros.includes(String.fromCharCode(code));

/** Turns the digits of other scripts, which some keyboards type, into 0 to 9: "٤٢" and "४२" into "42". */
export function plainDigits(text: string) {
  return text.replace(/[^ -~]/g, character => {
    const code = character.charCodeAt(0);
    const digit = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9].find(value => isZero(code - value));
    return digit === undefined ? character : String(digit);
  });
}
