const DISPLAY_TIME_MS = 10_000;

const looks: Partial<CSSStyleDeclaration> = {
  position: 'fixed',
  zIndex: '10000',
  top: '12px',
  left: '50%',
  transform: 'translateX(-50%)',
  width: 'min(calc(100% - 24px), 560px)',
  padding: '12px 16px',
  border: '1px solid #c7c7cc',
  borderRadius: '14px',
  background: '#ffffff',
  color: '#1c1c1e',
  boxShadow: '0 4px 24px rgba(0, 0, 0, 0.25)',
  font: '16px/1.4 system-ui, sans-serif',
  textAlign: 'start',
  whiteSpace: 'pre-line',
  cursor: 'pointer',
};

/**
 * Shows a notification in the browser: a banner that slides in from the top and closes by itself.
 */
export const showNotificationBanner = (title: string, text: string, onOpen: () => void) => {
  const area = document.createElement('div');
  area.setAttribute('role', 'alert');
  const banner = document.createElement('button');
  Object.assign(banner.style, looks);
  const heading = document.createElement('strong');
  heading.textContent = title;
  banner.append(heading, text && `\n${text}`);
  area.append(banner);

  const timer = setTimeout(() => area.remove(), DISPLAY_TIME_MS);
  banner.addEventListener('click', () => {
    clearTimeout(timer);
    area.remove();
    onOpen();
  });
  document.body.append(area);
};
