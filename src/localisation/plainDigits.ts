/** The zero of each script; its other nine digits follow. */
const zeros = '٠۰߀०০੦૦୦௦౦೦൦๐໐༠၀០᠐０';

const isZero = (code: number) => zeros.includes(String.fromCharCode(code));

/** Digits as 0 to 9. Keyboards write those of their own language: "٤٢" and "४२" are 42. */
export function plainDigits(text: string) {
  return text.replace(/[^ -~]/g, sign => {
    const code = sign.charCodeAt(0);
    const digit = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9].find(each => isZero(code - each));
    return digit === undefined ? sign : String(digit);
  });
}
