export interface Colour {
  name: string;
  value: string;
}

export const colours = {
  white: { name: 'Putih', value: '#F1EDE4' },
  black: { name: 'Hitam', value: '#3A4150' },
  grey: { name: 'Abu-Abu', value: '#A9B1BC' },
  brown: { name: 'Cokelat', value: '#9A6B4B' },
  cream: { name: 'Krem', value: '#E3D3B8' },
  blue: { name: 'Biru', value: '#3F6FA5' },
  green: { name: 'Hijau', value: '#7FA68F' },
  yellow: { name: 'Kuning', value: '#F0B93B' },
  red: { name: 'Merah', value: '#D2533F' },
  pink: { name: 'Merah Muda', value: '#E7A9A3' },
  natural: { name: 'Natural', value: '#C99A68' },
} satisfies Record<string, Colour>;

export type ColourName = keyof typeof colours;
