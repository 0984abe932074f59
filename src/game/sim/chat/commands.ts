import { text } from '../world/checks';
import { command } from '../world/command';
import { chat } from './chat';
import { requestUnstuck } from './unstuck';

export const chatCommands = {
  chat: command([['text', text]], chat),
  unstuck: command([], requestUnstuck),
};
