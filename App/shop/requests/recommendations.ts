import { post } from '@/http/define';
import { RecommendationAnswer, type RecommendationQuery } from '@/types/recommendation';

export const recommendations = {
  getRecommendations: post(() => RecommendationAnswer)<[query: RecommendationQuery]>(
    '/recommendation',
  ),
};
