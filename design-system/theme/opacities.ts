/** Opacities by percentage: as a fraction, and as two hexadecimal digits to append to a colour such as "#002F87". */
export const opacities = {
  0: { rgba: 0, hex: '00' },
  5: { rgba: 0.05, hex: '0D' },
  10: { rgba: 0.1, hex: '1A' },
  20: { rgba: 0.2, hex: '33' },
  25: { rgba: 0.25, hex: '40' },
  30: { rgba: 0.3, hex: '4D' },
  40: { rgba: 0.4, hex: '66' },
  50: { rgba: 0.5, hex: '80' },
  60: { rgba: 0.6, hex: '99' },
  70: { rgba: 0.7, hex: 'B3' },
  75: { rgba: 0.75, hex: 'BF' },
  80: { rgba: 0.8, hex: 'CC' },
  90: { rgba: 0.9, hex: 'E6' },
  95: { rgba: 0.95, hex: 'F2' },
  100: { rgba: 1, hex: 'FF' },
};
