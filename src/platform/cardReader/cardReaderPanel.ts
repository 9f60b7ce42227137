import type { TestCard } from './cardReader';

interface CardReaderActions {
  readonly onHold: (card: TestCard) => void;
  readonly onTakeAway: () => void;
  readonly onFail: () => void;
}

const PANEL_ID = 'card-reader';

const looks: Partial<CSSStyleDeclaration> = {
  position: 'fixed',
  zIndex: '9000',
  bottom: '90px',
  left: '50%',
  transform: 'translateX(-50%)',
  display: 'flex',
  flexWrap: 'wrap',
  gap: '8px',
  boxSizing: 'border-box',
  width: 'min(calc(100% - 24px), 400px)',
  padding: '12px',
  border: '1px dashed #1c1c1e',
  borderRadius: '8px',
  background: '#fff8d6',
  color: '#1c1c1e',
  font: '14px/1.4 system-ui, sans-serif',
};

export const hideCardReader = () => document.getElementById(PANEL_ID)?.remove();

export const showCardReader = (
  cards: readonly TestCard[],
  { onHold, onTakeAway, onFail }: CardReaderActions,
) => {
  hideCardReader();
  const panel = document.createElement('section');
  panel.id = PANEL_ID;
  panel.setAttribute('aria-label', 'Card reader for tests');
  Object.assign(panel.style, looks);

  const choice = document.createElement('select');
  choice.setAttribute('aria-label', 'Card');
  choice.style.width = '100%';
  choice.append(...cards.map(({ label }) => new Option(label)));

  const createButton = (label: string, onPress: () => void) => {
    const button = document.createElement('button');
    button.textContent = label;
    button.addEventListener('click', onPress);
    return button;
  };
  panel.append(
    choice,
    createButton('Hold to phone', () => {
      const card = cards[choice.selectedIndex];
      if (card) onHold(card);
    }),
    createButton('Take away', onTakeAway),
    createButton('Fail to read', onFail),
  );
  document.body.append(panel);
};
