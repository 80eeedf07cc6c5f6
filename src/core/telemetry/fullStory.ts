import { journeyRecorder } from '@/platform/journeyRecorder/journeyRecorder';
import { toJsonText } from './texts';

interface Breadcrumb {
  event: string;
  params: Record<string, unknown>;
}

/** Records a member's journey while consent allows it; breadcrumbs wait until the member is known. */
class FullStory {
  private readonly buffer: Breadcrumb[] = [];
  private enabled = false;
  private wasIdentified = false;

  log(event: string, params: Record<string, unknown>): void {
    if (!this.enabled) return;
    this.buffer.push({ event, params });
    if (this.wasIdentified) this.buffer.splice(0).forEach(send);
  }

  enable(): void {
    this.enabled = true;
    journeyRecorder.start();
  }

  disable(): void {
    this.enabled = false;
    journeyRecorder.stop();
  }

  identify({ userId }: { userId: string | number }): void {
    if (!this.enabled || this.wasIdentified) return;
    journeyRecorder.identify(String(userId));
    this.wasIdentified = true;
  }
}

function send({ event, params }: Breadcrumb): void {
  journeyRecorder.event(event, params);
  journeyRecorder.log(`${event}: ${toJsonText(params)}`);
}

export const fullStory = new FullStory();
