import type { Words } from '../../core/words';

/** What viewers, or the streamer, say in one situation. */
export interface Script {
  lines: Words[];
  /** How many of the lines one show gets, drawn anew each time. All of them when absent. */
  draw?: number;
  /** With money. One of them joins now and then; the server pays it when the show is reported. */
  superChats?: Words[];
  /** These lines are the streamer's own. */
  byStreamer?: true;
}
