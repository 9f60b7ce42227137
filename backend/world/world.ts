import { createAppConfigurations } from './appConfig';
import { Clock, timeText } from './clock';
import { Customers } from './customers';
import { PushMessages } from './pushMessages';
import { createRemoteConfig } from './remoteConfig';
import { Tokens } from './tokens';

/** Everything that one running back end knows and that requests can change. Each kind of thing has a file of its own. */
export const createWorld = () => {
  const clock = new Clock();
  const tokens = new Tokens(clock);
  let lastId = 200_000;
  /** Digits only, never given twice, whatever the kind of thing. */
  const newId = () => {
    lastId += 1;
    return lastId;
  };
  return {
    clock,
    newId,
    tokens,
    customers: new Customers(newId, () => timeText(clock.now())),
    appConfig: createAppConfigurations(),
    remoteConfig: createRemoteConfig(),
    /** Newer code for the app than the code it runs. */
    update: { isAvailable: false },
    push: new PushMessages(),
  };
};

export type World = ReturnType<typeof createWorld>;
