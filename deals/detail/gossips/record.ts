/*
 * Turns rows of the server's answers into records for reviews and their comments. Each field is
 * read by kind, so a value of the wrong kind counts as missing. Without an id a row gives
 * undefined; missing names, texts and counts become '' or 0, and optional fields stay undefined.
 */
import { list, number, record, text } from '../../../platform/read';

type Photo = { key: string; image: string };

/** What a customer wrote about a place. */
export type GossipRecord = {
  id: number;
  createdBy: string;
  createdByAvatar?: string;
  gossipRating?: number;
  /** "BLOCKED" when the administrators took offence. */
  gossipStatus?: string;
  gossipTitle: string;
  images: Photo[];
  likeCount: number;
  commentCount: number;
};

export type GossipCommentRecord = {
  id: number;
  createdBy: string;
  createdByAvatar?: string;
  updatedDate?: string;
  comment: string;
  likeCount: number;
  dislikeCount: number;
  likedByMe: boolean;
  dislikedByMe: boolean;
};

/**
 * A photo without a path gives undefined, as there is nothing to show. Without a contentId the
 * path doubles as the key.
 */
const readPhoto = (value: unknown): Photo | undefined => {
  const { contentId, contentPath } = record(value);
  const image = text(contentPath);
  return image ? { key: text(contentId) ?? image, image } : undefined;
};

export function readGossip(value: unknown): GossipRecord | undefined {
  const row = record(value);
  const id = number(row.id);
  // Compared with undefined and not by truth, so that an id of 0 is still an id.
  if (id === undefined) return;
  return {
    id,
    createdBy: text(row.createdBy) ?? '',
    createdByAvatar: text(row.createdByAvatar),
    gossipRating: number(row.gossipRating),
    gossipStatus: text(row.gossipStatus),
    gossipTitle: text(row.gossipTitle) ?? '',
    images: list(row.images, readPhoto),
    likeCount: number(row.likeCount) ?? 0,
    commentCount: number(row.commentCount) ?? 0,
  };
}

/**
 * The id may come as id or commentId, and id goes first. The two flags are true only if they read
 * as the text 'true', so a missing one means false.
 */
export function readComment(value: unknown): GossipCommentRecord | undefined {
  const row = record(value);
  const id = number(row.id) ?? number(row.commentId);
  if (id === undefined) return;
  return {
    id,
    createdBy: text(row.createdBy) ?? '',
    createdByAvatar: text(row.createdByAvatar),
    updatedDate: text(row.updatedDate),
    comment: text(row.comment) ?? '',
    likeCount: number(row.likeCount) ?? 0,
    dislikeCount: number(row.dislikeCount) ?? 0,
    likedByMe: text(row.likedByMe) === 'true',
    dislikedByMe: text(row.dislikedByMe) === 'true',
  };
}
