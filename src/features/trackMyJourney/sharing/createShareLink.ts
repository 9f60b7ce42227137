import { Config } from '@/config/Config';
import { httpClient } from '@/platform/httpClient';

interface SharedRide {
  readonly trainId: string;
  readonly from?: string;
  readonly to?: string;
  /** What a message shows of the link. */
  readonly title: string;
  readonly description: string;
}

/** Returns a short link that opens the train in the app of whoever has it, else a web page. */
export const createShareLink = async ({ trainId, from, to, title, description }: SharedRide) => {
  const { branchURL, branchKey, branchTestKey, environmentType, tmjShareUrl } = Config;
  const { data } = await httpClient.post(
    branchURL,
    {
      branch_key: environmentType === 'DEV' ? branchTestKey : branchKey,
      campaign: 'track_my_journey',
      feature: 'sharing',
      channel: 'app',
      data: {
        $deeplink_path: 'calling-points',
        to,
        from,
        trainRID: trainId,
        $og_title: title,
        $og_description: description,
        $og_image_url: `${tmjShareUrl}/logo.png`,
        $fallback_url: `${tmjShareUrl}/?rid=${encodeURIComponent(trainId)}`,
      },
    },
    { headers: { 'Content-Type': 'application/json' } },
  );
  if (typeof data?.url !== 'string') {
    throw new Error('The answer has no link.');
  }
  return data.url as string;
};
