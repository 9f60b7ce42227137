import { Config } from '@/config/Config';
import { HomeWidgets } from '@/config/home';

const {
  Banners,
  BestFareFinder,
  CommonJourneys,
  DRCActive,
  DRCPromo,
  JourneyPlanner,
  Magazine,
  Qorbs,
  Routes,
  Stations,
  TMJ,
  Tube,
} = HomeWidgets;

const railcards = [DRCActive, DRCPromo];

/** The tenant's widgets until the customer rearranges them. Feature flags may still hide some. */
export const getDefaultWidgetOrder = ({
  isHVL,
  isQuindle,
}: Pick<Config, 'isHVL' | 'isQuindle'>): readonly string[] => {
  const start = [JourneyPlanner, CommonJourneys, Banners, Qorbs, ...railcards, BestFareFinder];
  if (isHVL) {
    return [...start, Magazine, Stations, Routes, Tube];
  }
  if (isQuindle) {
    return [...start, TMJ, Stations, Routes, Tube, Magazine];
  }
  return [
    ...[Banners, JourneyPlanner, Qorbs, CommonJourneys, TMJ, ...railcards, BestFareFinder],
    ...[Magazine, Stations, Routes, Tube],
  ];
};

export const defaultWidgetOrder = getDefaultWidgetOrder(Config);
