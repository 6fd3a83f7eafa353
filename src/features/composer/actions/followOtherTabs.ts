import { merges } from '@/core/store/persistence';
import { store } from '@/core/store/store';
import { otherTabs } from '@/platform/otherTabs';
import { composers, type SentMessage, sendingSucceeded, sentInOtherTab } from '../state/composers';
import { mergeComposers } from '../state/mergeComposers';
import { findPlace } from '../state/selectors';

/** Lets several browser tabs of one person write side by side: no text is lost, and none is sent by two of them. */
export function followOtherTabs() {
  merges[composers.reducerPath] = mergeComposers;
  otherTabs.listen((sent: SentMessage) => {
    // A tab that was opened during the sending has the message too, and is waiting to hear whether it has arrived.
    const isWaiting = findPlace(store.getState(), sent.sendingId) !== undefined;
    store.dispatch(isWaiting ? sendingSucceeded(sent) : sentInOtherTab(sent));
  });
}
