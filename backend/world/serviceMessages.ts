import { BannerType } from '@/config/home';
import type { Clock } from './clock';

export type ServiceMessage = {
  id: number;
  title: string;
  /** HTML. */
  summary: string;
  messageType: BannerType;
  /** 0 warns, 1 is serious. */
  severity: number;
  /** In UTC. */
  lastUpdated: string;
};

type NewMessage = Partial<Omit<ServiceMessage, 'lastUpdated'>> & Pick<ServiceMessage, 'title'>;

const HOUR = 3_600_000;

const { DISRUPTION, MARKETING } = BannerType;

const first: readonly NewMessage[] = [
  {
    id: 1,
    title: 'Changes to trains on Sunday',
    summary:
      '<p>Engineers are working on the line on Sunday, so buses replace some trains.</p><p>Please check your journey before you travel.</p>',
    messageType: DISRUPTION,
  },
  {
    id: 2,
    title: 'Lifts out of order at Ashford International',
    summary:
      '<p>The lifts to platforms 1 and 2 are being repaired. If you need a step-free way, please speak to our staff.</p>',
    messageType: DISRUPTION,
    severity: 1,
  },
  {
    id: 3,
    title: 'Children travel for £2 at the weekend',
    summary: '<p>Up to four children travel for £2 each with an adult off-peak ticket.</p>',
    messageType: MARKETING,
  },
  {
    id: 4,
    title: 'New opening hours of our ticket offices',
    summary: '<p>Some ticket offices open half an hour earlier from next month.</p>',
    messageType: MARKETING,
  },
];

/** What the operators tell all passengers. */
export class ServiceMessages {
  private messages: ServiceMessage[] = [];

  constructor(private readonly clock: Clock) {
    const published = new Date(clock.time() - HOUR).toISOString();
    for (const message of first) {
      this.publish(message, published);
    }
  }

  list(): readonly ServiceMessage[] {
    return this.messages;
  }

  /** A message with the id of an earlier one takes its place. */
  publish(message: NewMessage, lastUpdated = new Date(this.clock.time()).toISOString()) {
    const place = this.messages.findIndex(({ id }) => id === message.id);
    const complete = {
      id: Math.max(0, ...this.messages.map(({ id }) => id)) + 1,
      summary: '',
      messageType: DISRUPTION,
      severity: 0,
      ...this.messages[place],
      ...message,
      lastUpdated,
    };
    this.messages = place < 0 ? [...this.messages, complete] : this.messages.with(place, complete);
    return complete;
  }

  withdraw(id: number) {
    this.messages = this.messages.filter((message) => message.id !== id);
  }
}
