import { line } from './drawing';
import { toStyledIcon } from './toStyledIcon';

export const Home = toStyledIcon(
  'M12 5.69L17 10.19V18H15V12H9V18H7V10.19L12 5.69M12 3L2 12H5V20H11V14H13V20H19V12H22',
);
export const HomeFilled = toStyledIcon('M10,20V14H14V20H19V12H22L12,3L2,12H5V20H10Z');
export const Plan = toStyledIcon({
  parts: [line('M10.5 3.5a7 7 0 1 0 0 14 7 7 0 0 0 0-14zM15.7 15.7 21 21')],
});
export const PlanFilled = toStyledIcon({
  parts: ['M2.5 10.5a8 8 0 1 0 16 0a8 8 0 1 0 -16 0z', line('M15.7 15.7 21 21', 2.6)],
});
export const Live = toStyledIcon({
  parts: [
    line(
      'M8 7.5a2.5 2.5 0 0 1 2.5-2.5h3A2.5 2.5 0 0 1 16 7.5v8a1.5 1.5 0 0 1-1.5 1.5h-5A1.5 1.5 0 0 1 8 15.5z',
      1.7,
    ),
    line('M8 11h8M9.4 20l1.2-2.6M14.6 20l-1.2-2.6', 1.7),
    line('M4.6 6.6a8 8 0 0 0 0 8.8M19.4 6.6a8 8 0 0 1 0 8.8', 1.7),
  ],
});
export const LiveFilled = toStyledIcon({
  parts: [
    'M7.15 7.5c0-1.85 1.5-3.35 3.35-3.35h3c1.85 0 3.35 1.5 3.35 3.35v8c0 1.3-1.05 2.35-2.35 2.35h-5c-1.3 0-2.35-1.05-2.35-2.35zM14.4 6.6h-4.8c-.44 0-.8 .36-.8 .8v2.9c0 .44 .36 .8 .8 .8h4.8c.44 0 .8-.36 .8-.8v-2.9c0-.44-.36-.8-.8-.8zM8.9 14.6c0 .55 .45 1 1 1c.55 0 1-.45 1-1c0-.55-.45-1-1-1c-.55 0-1 .45-1 1zM13.1 14.6c0 .55 .45 1 1 1c.55 0 1-.45 1-1c0-.55-.45-1-1-1c-.55 0-1 .45-1 1z',
    line('M9.4 20l1.2-2.6M14.6 20l-1.2-2.6', 1.7),
    line('M4.6 6.6a8 8 0 0 0 0 8.8M19.4 6.6a8 8 0 0 1 0 8.8', 1.7),
  ],
});
export const Ticket = toStyledIcon(
  'M22 10V6C22 4.89 21.1 4 20 4H4C2.9 4 2 4.89 2 6V10C3.11 10 4 10.9 4 12S3.11 14 2 14V18C2 19.1 2.9 20 4 20H20C21.1 20 22 19.1 22 18V14C20.9 14 20 13.1 20 12S20.9 10 22 10M20 8.54C18.81 9.23 18 10.53 18 12S18.81 14.77 20 15.46V18H4V15.46C5.19 14.77 6 13.47 6 12C6 10.5 5.2 9.23 4 8.54L4 6H20V8.54M11 15H13V17H11M11 11H13V13H11M11 7H13V9H11Z',
);
export const TicketFilled = toStyledIcon(
  'M13,8.5H11V6.5H13V8.5M13,13H11V11H13V13M13,17.5H11V15.5H13V17.5M22,10V6C22,4.89 21.1,4 20,4H4A2,2 0 0,0 2,6V10C3.11,10 4,10.9 4,12A2,2 0 0,1 2,14V18A2,2 0 0,0 4,20H20A2,2 0 0,0 22,18V14A2,2 0 0,1 20,12A2,2 0 0,1 22,10Z',
);
export const Menu = toStyledIcon({ parts: [line('M4 6.5h16M4 12h16M4 17.5h16', 1.8)] });
export const MenuFilled = toStyledIcon({
  parts: [line('M4.3 6h15.4M4.3 12h15.4M4.3 18h15.4', 3.2)],
});
