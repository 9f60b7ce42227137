import { TubeLines } from '@/config/tube';

export type LineStatus = {
  /** 10 is good, 7 to 9 are smaller troubles, the others serious ones. */
  status: number;
  name: string;
  summary: string;
};

const goodService: LineStatus = {
  status: 10,
  name: 'Good service',
  summary: 'There is a good service on the whole line.',
};

const names: readonly (readonly [TubeLines, string])[] = [
  [TubeLines.BAKERLOO, 'Bakerloo'],
  [TubeLines.CENTRAL, 'Central'],
  [TubeLines.CIRCLE, 'Circle'],
  [TubeLines.DISTRICT, 'District'],
  [TubeLines.HAMMERSMITH_AND_CITY, 'Hammersmith & City'],
  [TubeLines.JUBILEE, 'Jubilee'],
  [TubeLines.METROPOLITAN, 'Metropolitan'],
  [TubeLines.NORTHERN, 'Northern'],
  [TubeLines.PICCADILLY, 'Piccadilly'],
  [TubeLines.VICTORIA, 'Victoria'],
  [TubeLines.WATERLOO_AND_CITY, 'Waterloo & City'],
  [TubeLines.OVERGROUND, 'London Overground'],
  [TubeLines.DLR, 'DLR'],
  [TubeLines.TRAMS, 'Trams'],
  [TubeLines.ELIZABETH, 'Elizabeth line'],
];

/** The Underground and the other lines of London, which have no timetable here. */
export class LondonLines {
  private readonly troubles = new Map<string, readonly LineStatus[]>([
    [
      TubeLines.DISTRICT,
      [
        {
          status: 9,
          name: 'Minor delays',
          summary: 'Minor delays between Earls Court and Wimbledon while we mend a signal.',
        },
        { ...goodService, summary: 'Good service on the rest of the line.' },
      ],
    ],
    [
      TubeLines.NORTHERN,
      [
        {
          status: 6,
          name: 'Severe delays',
          summary:
            'Severe delays between Camden Town and Morden after an incident at Stockwell. Tickets are accepted on buses.',
        },
      ],
    ],
  ]);

  list() {
    return names.map(([id, name]) => ({
      id,
      name,
      statuses: this.troubles.get(id) ?? [goodService],
    }));
  }

  /** Without statuses the line runs well. */
  set(id: TubeLines, statuses: readonly LineStatus[]) {
    if (statuses.length > 0) {
      this.troubles.set(id, statuses);
    } else {
      this.troubles.delete(id);
    }
  }
}
