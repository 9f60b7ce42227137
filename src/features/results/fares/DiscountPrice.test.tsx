/*
 * Checks which label, price and number of icons a discount shows for each combination of reasons,
 * including the cases where nothing is rendered.
 */
import { render } from '@testing-library/react';
import DiscountPrice from './DiscountPrice';

const young = { adults: 1, railcard: { code: 'YNG', name: '16-25 Railcard' } };
/**
 * The group row expects the GroupSave label, which needs a single reason, so this railcard must
 * not count as a railcard discount as well.
 */
const group = { adults: 3, railcard: { code: 'GS3', name: 'GroupSave' } };

// Each row gives a name, the props that differ, the whole expected text and the number of icons.
test.each([
  ['a promotion', { discountName: 'Summer Saver' }, 'Summer Saver£12.50', 0],
  ['a group', { tickets: [group], isGroupDiscountApplied: true }, 'GroupSave discounted£12.50', 0],
  ['a railcard', { tickets: [young] }, '£12.50', 1],
  ['two tickets on a railcard', { tickets: [young, young] }, '£12.50', 1],
  ['a railcard without its icon', { tickets: [young], isRailCardIcon: false }, '£12.50', 0],
  [
    'a railcard that is not available',
    { tickets: [young], isRailcardDiscountAvailable: false },
    '',
    0,
  ],
  ['two reasons', { tickets: [young], discountName: 'Summer Saver' }, 'Discounted£12.50', 0],
  ['no known reason, unlabelled', { isLabelHidden: true }, '£12.50', 0],
  ['the same price', { tickets: [young], totalPrice: 1250 }, '', 0],
  ['no earlier price', { originalTotalPrice: undefined }, '', 0],
])('a discount for %s', (_, props, text, icons) => {
  // The row's props are spread last and so can replace the default prices. The original price of
  // 1250 pence reads £12.50.
  const { container } = render(
    <DiscountPrice originalTotalPrice={1250} totalPrice={825} {...props} />,
  );
  expect(container.textContent).toBe(text);
  expect(container.querySelectorAll('svg')).toHaveLength(icons);
});
