import { useEffect, useEffectEvent, useState } from 'react';
import { lazyLayer } from '@/components/lazyLayer';
import { useWhatsNew } from '@/features/whatsNew/useWhatsNew';

const WhatsNewModal = lazyLayer(
  async () => (await import('@/features/whatsNew/WhatsNewModal')).WhatsNewModal,
);

/** The operator's message, once a start at most. */
export const WhatsNew = () => {
  const { triggerWhatsNew } = useWhatsNew();
  const [isDue, setIsDue] = useState(false);
  const [isVisible, setIsVisible] = useState(false);

  const check = useEffectEvent(async () => {
    if (await triggerWhatsNew()) {
      setIsDue(true);
      setIsVisible(true);
    }
  });
  useEffect(() => {
    check();
  }, []);

  return isDue && <WhatsNewModal isVisible={isVisible} onClose={() => setIsVisible(false)} />;
};
