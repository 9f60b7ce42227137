/** The line ids of the service that reports the lines' status. */
export const TubeLines = {
  BAKERLOO: 'bakerloo',
  CENTRAL: 'central',
  CIRCLE: 'circle',
  DISTRICT: 'district',
  HAMMERSMITH_AND_CITY: 'hammersmith-city',
  JUBILEE: 'jubilee',
  METROPOLITAN: 'metropolitan',
  NORTHERN: 'northern',
  PICCADILLY: 'piccadilly',
  VICTORIA: 'victoria',
  WATERLOO_AND_CITY: 'waterloo-city',
  OVERGROUND: 'london-overground',
  TFL_RAIL: 'tfl-rail',
  DLR: 'dlr',
  TRAMS: 'tram',
  ELIZABETH: 'elizabeth',
} as const;
export type TubeLines = (typeof TubeLines)[keyof typeof TubeLines];

export const TubeColors: Readonly<Record<string, string>> = {
  [TubeLines.BAKERLOO]: '#894e24',
  [TubeLines.CENTRAL]: '#dc241e',
  [TubeLines.CIRCLE]: '#ffce00',
  [TubeLines.DISTRICT]: '#017229',
  [TubeLines.HAMMERSMITH_AND_CITY]: '#d799af',
  [TubeLines.JUBILEE]: '#858f98',
  [TubeLines.METROPOLITAN]: '#751055',
  [TubeLines.NORTHERN]: '#000000',
  [TubeLines.PICCADILLY]: '#0018a8',
  [TubeLines.VICTORIA]: '#00a0e1',
  [TubeLines.WATERLOO_AND_CITY]: '#75cfbd',
  [TubeLines.OVERGROUND]: '#e86a0f',
  [TubeLines.TFL_RAIL]: '#0018a8',
  [TubeLines.DLR]: '#00afad',
  [TubeLines.TRAMS]: '#01bd18',
  [TubeLines.ELIZABETH]: '#552FC0',
};
