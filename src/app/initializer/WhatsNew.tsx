import { useEffect, useEffectEvent, useState } from 'react';
import { useWhatsNew } from '@/features/whatsNew/useWhatsNew';
import { WhatsNewModal } from '@/features/whatsNew/WhatsNewModal';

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
