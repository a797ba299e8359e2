export { default as Details } from '../details/Details.tsx';
export { default as Finish } from '../finish/Finish.tsx';
export { default as Review } from '../review/Review.tsx';
