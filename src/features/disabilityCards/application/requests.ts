import { toCustomerTitle } from '@/components/forms/person/TitleField';
import { apiGateway } from '@/services/gateway/apiGateway';
import type { SchemeCustomerDetails } from './SchemeCustomerDetails';

/** What an application for the one card says besides who applies. */
export interface CardDetails {
  readonly cardType: 'jam-card' | 'hidden-disabilities-sunflower-lanyard' | 'kv-priority-seat-card';
  readonly [name: string]: string | boolean | undefined;
}

interface OpenedCase {
  readonly webformResult?: { readonly caseSysid?: string };
}

/** Applies for a card. The answer may name the case to which documents can be added. */
export const postCardApplication = async (
  details: SchemeCustomerDetails,
  card: CardDetails,
): Promise<OpenedCase> => {
  const { addressLine1, addressLine2, town, county, postCode, contactNumber, email } = details;
  const { data } = await apiGateway.post('/travel-assist/priority-card', {
    params: {
      formType: 'complaint',
      classification: 'complaint',
      caseDetails: { contactType: 'enquiry', ...card },
      personalDetails: {
        title: toCustomerTitle(details.title),
        firstName: details.firstNames,
        lastName: details.surname,
        addressLine1,
        addressLine2,
        town,
        county,
        postCode,
        contactNumber,
        email,
      },
      source: 'vandro',
    },
  });
  return data.result ?? {};
};
