// The letters that the game writes: one to each new character, two that bring what was earned elsewhere, and what some
// people have still to say a minute after a quest of theirs is done.
import type { InventoryEntry } from '../items/item';

export interface LetterTemplate {
  letterId: string;
  senderName: string;
  subject: string;
  body: string;
  copper?: number;
  items?: readonly InventoryEntry[];
  delaySeconds?: number;
}

const AFTERTHOUGHT_SECONDS = 60;
const lines = (...written: string[]) => written.join('\n\n');

/** The post's own, by their ids. */
export const postLetters = {
  welcome: {
    letterId: 'welcome',
    senderName: 'The Postmaster',
    subject: 'Your box, and how to share it with the spiders',
    body: lines(
      'Welcome, friend. Somebody must have told the post that you were coming, since there was a box with your name on it before there was a you to open it.',
      'It is the same box everywhere. Open it in Eastbrook or at the far end of the world, and your letters will be in it. Put in a letter of your own, with coins or up to three parcels, and it will be with your friend before he has finished missing you. That is thirty copper, which goes to the horse.',
      'Parcels that nobody fetches go home after thirty days. I have never found out how.',
    ),
  },
  heroic_marks: {
    letterId: 'heroic_marks',
    senderName: 'The Quartermaster of Heroes',
    subject: 'Marks, as earned',
    body: lines(
      'You were on the list of those who went in, and not on the list of those who stood over it at the end. I make no remark. People are carried out, people hold doors, people go back for a hat.',
      'The work was done and some of it was yours. Your marks are enclosed. Please count them where I cannot see you doing it.',
    ),
  },
  left_loot: {
    letterId: 'left_loot',
    senderName: 'The Lamplighter',
    subject: 'You left this on the floor',
    body: lines(
      'I go down after people have come up. Somebody has to see to the lamps. It is surprising what gets left: boots, mostly, and once a very polite skeleton.',
      'These were lying where you had been, and they had the look of things that belong to someone. I have wiped them.',
    ),
  },
} satisfies Record<string, LetterTemplate>;

/** By the quest that each follows. */
export const questLetters: Readonly<Record<string, LetterTemplate>> = {
  q_wolves: {
    letterId: 'q_wolves',
    senderName: 'Weaver Ottilie',
    subject: 'From the ewe',
    body: lines(
      'The wolves had a ewe of mine on market day. You have had eight of theirs, so I call it settled.',
      'I still had her last fleece, and it has come out as trousers. They are your size; I have an eye for legs. Put them on before you go out again. She bit everybody she ever met, and some of that may still be in the wool.',
    ),
    // The first thing that a newcomer finds to wear, whatever his class, and while he still stands by the mailbox.
    items: [{ itemId: 'eastbrook_wool_trousers', count: 1 }],
    delaySeconds: 5,
  },
  q_greyjaw: {
    letterId: 'q_greyjaw',
    senderName: 'Marshal Redbrook',
    subject: 'About the wolf',
    body: lines(
      'I went out to Wolf Run this evening, on the bad leg, to see whether it would be quiet. It is. There are four cubs up there under the old thorn. I counted their teeth from a distance and wrote nothing down.',
      'I told the guard that I had been inspecting the fence. You need not tell them otherwise.',
      'There was a haunch over from supper. There is always a haunch over; I still have them roast for two watches.',
    ),
    items: [{ itemId: 'roasted_boar', count: 2 }],
    delaySeconds: AFTERTHOUGHT_SECONDS,
  },
  q_supplies: {
    letterId: 'q_supplies',
    senderName: 'Trader Wilkes',
    subject: 'The fifth crate',
    body: lines(
      'You will remember that there were four crates. I have been through the books again, and I find that there were always going to have been five.',
      'Do not go and look for it. It has turned up. It was under the counter, where I must have had it stolen by mistake.',
      'Enclosed is a little something towards your not remembering this letter. The bread is real bread.',
    ),
    items: [{ itemId: 'baked_bread', count: 2 }],
    delaySeconds: AFTERTHOUGHT_SECONDS,
  },
  q_ringleader: {
    letterId: 'q_ringleader',
    senderName: 'Marshal Redbrook',
    subject: 'What was in his tent',
    body: lines(
      "We have cleared Gorrak's tent. There was a purse, a razor, and a slate on which he had been practising his name. He had got as far as the second R.",
      'I have given the slate to the chapel school. I thought about that for longer than I am going to admit.',
      'Everything in the purse has gone back to whoever could prove that it was theirs. Fifty copper nobody would swear to, so I am swearing that it is yours.',
    ),
    copper: 50,
    delaySeconds: AFTERTHOUGHT_SECONDS,
  },
  q_hollow: {
    letterId: 'q_hollow',
    senderName: 'Brother Aldric',
    subject: 'I slept',
    body: lines(
      'I slept for eleven hours. I had forgotten that one can. Cook Marlow came twice to see if I was dead, and the second time he brought a mirror.',
      'When I woke I went through the old register to strike out Morthen, and found that he had already done it himself, in a good clear hand, on the day he left us. I have been wondering since what else he did that was honest.',
      'The collection plate had this in it after the bell, with a note that said only "for them that went down". It is a tenth of the roof. The roof can wait; it has waited since my predecessor.',
    ),
    copper: 1000,
    delaySeconds: AFTERTHOUGHT_SECONDS,
  },
  q_mistcaller: {
    letterId: 'q_mistcaller',
    senderName: 'Brother Aldric',
    subject: 'A view of Fenbridge',
    body: lines(
      'The fog has been off the town for a whole day, and nobody here knows what to do about it. Two families have discovered that they are neighbours. The Warden has seen the palisade from outside and is having it straightened.',
      'I walked out to the Drowned Chapel, and the water had gone down as far as the lectern. The book was open. I should have liked to tell you that it was at something comforting, but it was the flower rota.',
      'I am packing for the mountain. There is a third voice up there, and I have decided to be rude to it. Hale wishes you to have this; he says that the cheese would not have survived the post.',
    ),
    copper: 250,
    delaySeconds: AFTERTHOUGHT_SECONDS,
  },
  q_gravewyrm: {
    letterId: 'q_gravewyrm',
    senderName: 'Brother Aldric',
    subject: 'From the road home',
    body: lines(
      'I am writing this on a milestone, and the milestone is winning.',
      'All the way down I have listened at night, out of habit, and there is nothing: owls, a stream, a man in the next room who disagrees with his supper. I had taken it for granted that the world hummed a little. It turns out that it was only the dead, being asked for things.',
      'They have found me my old man in Eastbrook. Ninety-one, in his own bed, with the window open. I shall do it slowly and get all the words right. If you are ever passing on a dull day, come and sit at the back. I should like you to see an ordinary one.',
      'This is a tenth of what Highwatch owes you, and they counted it out smiling, which I am told has not happened before.',
    ),
    copper: 2500,
    delaySeconds: AFTERTHOUGHT_SECONDS,
  },
};

/** By their own ids, as a language's table has them. */
export const gameLetters: Readonly<Record<string, LetterTemplate>> = Object.fromEntries(
  [postLetters, questLetters].flatMap(Object.values<LetterTemplate>).map((letter) => [letter.letterId, letter]),
);
