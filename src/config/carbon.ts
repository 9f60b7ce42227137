/** Kilograms of CO2e, per passenger mile and per use of a household appliance. */
export const CarbonFootprintCoefficients = {
  CAR_EMISSIONS_PER_MILE: 0.22469,
  TRAIN_EMISSIONS_PER_MILE: 0.0715,
  BULB_PER_KG: 0.0075,
  KETTLE_PER_KG: 0.047,
  MICROWAVE_PER_KG: 0.406,
  PHONE_PER_KG: 0.008197,
  TV_PER_KG: 0.086,
  WASHING_MACHINE_PER_KG: 0.273,
} as const;

export const CarbonUrls = {
  CARBON_INFO:
    'https://www.gov.uk/government/publications/greenhouse-gas-reporting-conversion-factors-2023',
  CARBON_CALCULATOR:
    'https://www.epa.gov/energy/greenhouse-gases-equivalencies-calculator-calculations-and-references',
  CARBON_FOOTPRINT: 'https://www.carbonfootprint.com/energyconsumption.html',
} as const;
