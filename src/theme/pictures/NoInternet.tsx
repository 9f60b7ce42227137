import { ColorSchemas } from '@/config/appearance';
import { box, disc } from '../icons/compose';
import { type DrawingProps, DrawingView } from '../icons/DrawingView';
import { toDrawing } from '../icons/drawing';
import { useTheme } from '../ThemeProvider';

const lines = (d: string, stroke: string, strokeWidth: number) =>
  ({ d, fill: 'none', stroke, strokeWidth, strokeLinecap: 'round' }) as const;

const draw = (colour: Record<'ground' | 'faint' | 'metal' | 'cross' | 'glass', string>) =>
  toDrawing({
    width: 720,
    height: 560,
    parts: [
      {
        d: 'M20 310C20 130 140 33 322 33s380 117 380 275-142 230-350 230S20 470 20 310z',
        fill: colour.ground,
      },
      lines('M248 124a158 158 0 0 1 224 0M285 161a106 106 0 0 1 150 0', colour.faint, 26),
      lines('M322 198a54 54 0 0 1 76 0', colour.faint, 26),
      { d: disc(24, { x: 360, y: 236 }), fill: colour.metal },
      { d: disc(46, { x: 486, y: 222 }), fill: colour.cross },
      lines('M474 210l24 24m0-24l-24 24', '#fff', 10),
      lines('M110 306l22-22h46M40 460h640', colour.metal, 8),
      { d: 'M64 306h326c66 0 108 42 138 84 20 26 10 46-12 46H64z', fill: '#2b6cd4' },
      {
        d:
          box(54, 38, 8, { x: 115, y: 347 }) +
          box(54, 38, 8, { x: 187, y: 347 }) +
          box(50, 98, 8, { x: 259, y: 373 }) +
          box(54, 38, 8, { x: 331, y: 347 }),
        fill: colour.glass,
      },
      { d: 'M384 328h8c36 0 66 20 90 40h-98z', fill: colour.glass },
      {
        d: [112, 158, 400, 446].map((x) => disc(16, { x, y: 440 })).join(''),
        fill: '#22304d',
      },
    ],
  });

const drawings = {
  [ColorSchemas.LIGHT]: draw({
    ground: '#e4edf8',
    faint: '#cbd5e3',
    metal: '#8494ad',
    cross: '#d93b3b',
    glass: '#d6e5fb',
  }),
  [ColorSchemas.DARK]: draw({
    ground: '#262d3a',
    faint: '#4a5870',
    metal: '#93a2ba',
    cross: '#f06a6a',
    glass: '#2a4470',
  }),
};

/** Drawn by the code: a browser without internet cannot load a picture's file. */
export const NoInternet = (props: DrawingProps) => (
  <DrawingView drawing={drawings[useTheme().colorSchema]} {...props} />
);
