import type { ComponentType } from 'react';
import { SWRConfig } from 'swr';
import { phoneSigns } from '@/services/liveReads';

const config = { ...phoneSigns, provider: () => new Map() };

/** Keeps what was read from the back end, and reads it again only while somebody can see it. */
export const withServerData = <Props extends object>(View: ComponentType<Props>) => {
  const WithServerData = (props: Props) => (
    <SWRConfig value={config}>
      <View {...props} />
    </SWRConfig>
  );
  return WithServerData;
};
