import { useEffect, useEffectEvent, useState } from 'react';
import { lazyLayer } from '@/components/lazyLayer';
import { getWelcomeShow } from '@/features/welcome/welcomeSlice';
import { useWhatsNew } from '@/features/whatsNew/useWhatsNew';
import { useSelector } from '@/store/hooks';

const WhatsNewModal = lazyLayer(
  async () => (await import('@/features/whatsNew/WhatsNewModal')).WhatsNewModal,
);

/** The operator's message, once a start at most, and not before the customer has been welcomed. */
export const WhatsNew = () => {
  const { show: isWelcomeDue } = useSelector(getWelcomeShow);
  const { triggerWhatsNew } = useWhatsNew();
  const [isDue, setIsDue] = useState(false);
  const [isVisible, setIsVisible] = useState(false);

  const check = useEffectEvent(async () => {
    if (!isWelcomeDue && (await triggerWhatsNew())) {
      setIsDue(true);
      setIsVisible(true);
    }
  });
  useEffect(() => {
    check();
  }, []);

  return isDue && <WhatsNewModal isVisible={isVisible} onClose={() => setIsVisible(false)} />;
};
