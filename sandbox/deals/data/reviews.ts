/*
 * Makes up the reviews of a merchant and the comments below them without storing anything. Names,
 * ratings, texts and like counts come from rolls seeded with the ids, so the same merchant has the
 * same reviews at each call, and a comment list can be built again from its review alone. Just the
 * dates of the comments move along with the clock.
 */
import type { Merchant } from './merchants';
import { pick, roll } from './seeded';

const names =
  'Ayesha Siddiqui,Bilal Ahmed,Hina Khalid,Usman Tariq,Sana Malik,Daniyal Mirza,Mahnoor Raza,Zain Ul Abideen,Fatima Noor,Hamza Sheikh,Maryam Baig,Omar Farooqi,Iqra Jamil,Saad Lodhi,Nida Hashmi,Ali Haider'.split(
    ',',
  );

const praise = [
  'The best evening we had in months. The staff remembered my mother’s name and brought her a second cup of tea before she could ask.',
  'Good, honest and quick.',
  'We came for the offer and will come back without it.',
  'Clean, friendly and right on time. Parking is difficult after eight, so come early or let somebody drop you.',
  'My children ask every day when we are going again.',
  'Exactly as promised. The discount was on the bill without any discussion.',
  'A little loud on Saturdays, but worth every rupee.',
];
const doubts = [
  'Nice place, slow service. We waited forty minutes and nobody said a word about it.',
  'It used to be better. I hope they find their old form again.',
  'Fine, but I would not cross the city for it.',
];
const replies = [
  'Same here!',
  'Which branch was it?',
  'We were there on Friday and agree with every word.',
  'Thank you, this helped us to choose.',
  'They have changed the menu since.',
  'Did the card offer work for you?',
  'Going tomorrow. I will tell you how it was.',
  'The owner is a lovely person.',
];

const HOUR = 3_600_000;

export interface Review {
  /**
   * Merchant id times 100 plus the index: the twelfth review of merchant 1001 is 100111. The
   * merchant is found again by dividing by 100, so it must stay below 100 reviews.
   */
  id: number;
  createdBy: string;
  createdByAvatar: string;
  gossipRating: number;
  /**
   * BLOCKED falls on index 11, which only a merchant with 23 reviews reaches; the others have at
   * most eight.
   */
  gossipStatus: string;
  gossipTitle: string;
  images: { contentId: number; contentPath: string }[];
  /**
   * Cubing the roll keeps many counts low: a roll of 0.5 gives 17, and the top is 139.
   */
  likeCount: number;
  commentCount: number;
  /**
   * Grows by 31 with the index, 5, 36, 67 and so on, so the list starts out newest first.
   */
  hoursOld: number;
}

/** The first merchant of every kind is talked about most. */
const countOf = ({ id, category, name }: Merchant) =>
  category === 9 ? Math.floor(roll(name, 'talk') * 3) : id % 1000 === 1 ? 23 : Math.floor(roll(name, 'talk') * 9);

export function reviewsOf(merchant: Merchant): Review[] {
  return Array.from({ length: countOf(merchant) }, (_, index): Review => {
    const id = merchant.id * 100 + index;
    const who = Math.floor(roll(id, 'who') * names.length);
    // Four of five reviews are kind, with 4 to 5 points; the fifth takes its text from the doubts
    // and gets 1 to 3, in half steps.
    const likes = index % 5 !== 4;
    return {
      id,
      createdBy: names[who] ?? '',
      createdByAvatar: index % 7 === 6 ? '' : `/brisko/media/face-${who}.svg`,
      gossipRating: likes ? 4 + Math.round(roll(id) * 2) / 2 : 1 + Math.round(roll(id) * 4) / 2,
      gossipStatus: index === 11 ? 'BLOCKED' : 'ACTIVE',
      gossipTitle: pick(likes ? praise : doubts, id),
      images: Array.from({ length: index % 4 === 0 ? 2 + (index % 5) : 0 }, (_photo, number) => ({
        contentId: id * 10 + number,
        contentPath: `/brisko/media/photo-${merchant.id}-${number}.svg`,
      })),
      likeCount: Math.floor(roll(id, 'likes') ** 3 * 140),
      commentCount: index === 0 ? 7 : index % 3,
      hoursOld: 5 + index * 31,
    };
  });
}

/** Newest first. */
export function commentsOf({ id, commentCount, hoursOld }: Review) {
  return Array.from({ length: commentCount }, (_, index) => {
    // Counts down to 1 while the index counts up, so the newest comment has the highest number.
    // For a review 5 hours old with 7 comments the ages run from 5/8 of an hour to 35/8, so no
    // comment is older than its review.
    const number = commentCount - index;
    const who = Math.floor(roll(id, number) * names.length);
    return {
      id: id * 100 + number,
      createdBy: names[who],
      createdByAvatar: `/brisko/media/face-${who}.svg`,
      updatedDate: new Date(Date.now() - (hoursOld * HOUR * (index + 1)) / (commentCount + 1)).toISOString(),
      comment: replies[(id + number) % replies.length],
      likeCount: Math.floor(roll(id, number, 'likes') * 12),
      dislikeCount: Math.floor(roll(id, number, 'dislikes') * 3),
      likedByMe: 'false',
      dislikedByMe: 'false',
    };
  });
}
