import { ApiError } from '../http/errors';

const MOST_POSTS = 5;
const WINDOW_MS = 10_000;

/** Returns the function that counts a user's post, or refuses it as one too many. */
export function createPostingLimit(): (userId: number) => void {
  let recent: { userId: number; at: number }[] = [];

  return (userId) => {
    const at = Date.now();
    recent = recent.filter((post) => at - post.at < WINDOW_MS);
    if (recent.filter((post) => post.userId === userId).length >= MOST_POSTS) {
      throw new ApiError(429, 'THROTTLE_REQUEST', 'Too many comments. Wait a moment.');
    }
    recent.push({ userId, at });
  };
}
