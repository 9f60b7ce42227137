import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import type { DRService } from './getDelayRepayServices';
import { stationRule, timeRule } from './journeyFields';
import type { DRManualLeg } from './journeyLegs';
import { type LegValues, useLegServices } from './useLegServices';

const rules = z.object({
  leavingFrom: stationRule,
  goingTo: stationRule,
  departingAround: timeRule,
});

const blank: LegValues = { leavingFrom: null, goingTo: null, departingAround: null };

/** The legs that are finished, and the form of the one after them. */
export const useJourneyLegs = () => {
  const [finished, setFinished] = useState<readonly DRManualLeg[]>([]);
  const [picked, setPicked] = useState<DRService>();
  const form = useForm<LegValues, unknown, z.output<typeof rules>>({
    defaultValues: blank,
    resolver: zodResolver(rules),
    shouldFocusError: false,
  });
  const { services, isLoading } = useLegServices(form.watch(), finished);
  // A new search lists new trains, so that an earlier choice ends by itself.
  const chosen = services?.find((service) => service === picked) ?? services?.[0];

  const addLeg = (leg: DRManualLeg) => {
    setFinished([...finished, leg]);
    form.reset({ ...blank, leavingFrom: leg.to });
  };

  /** Without the leg in the form, the one before it is open again. */
  const removeLeg = (legNum: number) => {
    const last = finished.at(-1);
    if (legNum < finished.length) {
      setFinished(finished.filter((_leg, index) => index !== legNum));
    } else if (last) {
      const { from, to, departingAround, service } = last;
      setFinished(finished.slice(0, -1));
      setPicked(service);
      form.reset({ leavingFrom: from, goingTo: to, departingAround });
    }
  };

  return { finished, form, services, isLoading, chosen, choose: setPicked, addLeg, removeLeg };
};
